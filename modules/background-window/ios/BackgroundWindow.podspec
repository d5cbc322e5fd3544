Pod::Spec.new do |s|
  s.name = 'BackgroundWindow'
  s.version = '1.0.0'
  s.summary = 'Lets a request come to its end after the patient has left the app.'
  s.homepage = 'https://example.com'
  s.license = 'UNLICENSED'
  s.author = 'The team'
  s.source = { git: '' }
  # The minimum of Expo's own modules. Built for an older system, this module could not use them.
  s.platforms = { ios: '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.source_files = '**/*.swift'
  s.dependency 'ExpoModulesCore'
end

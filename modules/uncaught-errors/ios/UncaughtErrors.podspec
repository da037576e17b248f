Pod::Spec.new do |s|
  s.name           = 'UncaughtErrors'
  s.version        = '1.0.0'
  s.summary        = 'Tells the scripts of uncaught errors in the code under them'
  s.homepage       = 'https://www.tavrosa.example'
  s.license        = 'UNLICENSED'
  s.author         = 'Tavrosa'
  s.source         = { :path => '.' }
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files   = '**/*.swift'
end

"""Renders scenes: blender -b --python render.py -- OUT_FOLDER MODULE [SCENE ...]"""
import importlib
import os
import sys

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import kit  # noqa: E402  found through the path above

out, module, *names = sys.argv[sys.argv.index('--') + 1 :]
scenes = importlib.import_module(module).SCENES
for name in names or scenes:
    build, width, height, samples, options = scenes[name]
    kit.reset(width, height, samples, **options)
    build()
    kit.render(os.path.join(os.path.abspath(out), f'{name}.png'))

#!/usr/bin/env python3
"""Records the lines of voice-lines.tsv into content/sound/voice/. Needs Debian's flite and vorbis-tools.

The recordings are committed, so this is only run after a line has changed. Names as arguments record just those lines.
"""
import array
import math
import pathlib
import subprocess
import sys
import tempfile
import wave

TOOLS = pathlib.Path(__file__).resolve().parent
VOICE = TOOLS.parent / "content" / "sound" / "voice"
FULL_SCALE = 32767
SILENCE = 0.01 * FULL_SCALE
RMS = 0.12 * FULL_SCALE
PEAK = 0.7 * FULL_SCALE
MARGIN_SECONDS = 0.04


def trim_and_level(path):
    """Words are joined into lines at run time: they need short margins and the same loudness."""
    with wave.open(str(path)) as source:
        params, samples = source.getparams(), array.array("h", source.readframes(source.getnframes()))
    audible = [i for i, sample in enumerate(samples) if abs(sample) > SILENCE]
    margin = int(MARGIN_SECONDS * params.framerate)
    samples = samples[max(0, audible[0] - margin):audible[-1] + margin]
    gain = min(RMS / math.sqrt(sum(sample * sample for sample in samples) / len(samples)), PEAK / max(map(abs, samples)))
    with wave.open(str(path), "wb") as target:
        target.setparams(params)
        target.writeframes(array.array("h", (round(sample * gain) for sample in samples)).tobytes())


def record(name, voice, text):
    target = VOICE / f"{name}.ogg"
    target.parent.mkdir(parents=True, exist_ok=True)
    with tempfile.TemporaryDirectory() as folder:
        raw = pathlib.Path(folder) / "line.wav"
        subprocess.run(["flite", "-voice", voice, "-t", text, "-o", raw], check=True)
        trim_and_level(raw)
        # A fixed serial number keeps an unchanged line byte for byte the same.
        subprocess.run(["oggenc", "--quiet", "--quality", "2", "--serial", "1", "--output", target, raw], check=True)


if __name__ == "__main__":
    lines = (TOOLS / "voice-lines.tsv").read_text(encoding="utf-8").splitlines()
    rows = [line.split("\t") for line in lines if line and not line.startswith("#")]
    wanted = set(sys.argv[1:])
    if unknown := wanted - {row[0] for row in rows}:
        sys.exit(f"Not in voice-lines.tsv: {', '.join(sorted(unknown))}")
    for row in rows:
        if not wanted or row[0] in wanted:
            record(*row)

using System.Globalization;
using Trailvex.Client.UI;
using Trailvex.Engine;

namespace Trailvex.Desktop;

/// <summary>
/// Reads the commands of a script from standard input. "report FILE" describes the screen in that file, "clock RATE" sets how fast time passes,
/// "frames FILE" lists the milliseconds of each frame since the last such command. No command presses anything: the script uses the real mouse.
/// </summary>
sealed class ScriptInput(PhoneWindow window, TimedWindow timed, SimulatedPhone phone, ScriptClock clock)
{
    public void Start() => new Thread(ReadCommands) { IsBackground = true, Name = nameof(ScriptInput) }.Start();

    private void ReadCommands()
    {
        while (Console.ReadLine() is { } line)
        {
            switch (line.Split(' ', 2))
            {
                case ["report", var file]:
                    Answer(file, Rows().Select(fields => string.Join('\t', fields).ReplaceLineEndings(" ")));
                    break;
                case ["frames", var file]:
                    Answer(file, FrameTimes());
                    break;
                case ["clock", var text] when double.TryParse(text, CultureInfo.InvariantCulture, out var rate) && rate is > 0 and <= 100:
                    clock.SetRate(rate);
                    break;
                default:
                    Console.Error.WriteLine($"Can't use '{line}'. Known are: report FILE, frames FILE, clock RATE.");
                    break;
            }
        }
    }

    /// <summary>Enumerates the lines on the main thread. The file appears only when it is complete.</summary>
    private void Answer(string file, IEnumerable<string> lines) => Loop.Post(() => timed.RunUntimed(() =>
    {
        File.WriteAllLines($"{file}.part", lines);
        File.Move($"{file}.part", file, overwrite: true);
    }));

    private IEnumerable<string> FrameTimes()
    {
        foreach (var time in timed.TakeFrames())
            yield return time.TotalMilliseconds.ToString("F1", CultureInfo.InvariantCulture);
    }

    private IEnumerable<string[]> Rows()
    {
        yield return ["speed", phone.Speed.ToString(CultureInfo.InvariantCulture)];
        foreach (var stack in Enum.GetValues<StackName>())
        {
            if (Assets.Get<PanelStackSystem>(stack.StackId).CurrentTopPanel is { PanelName: { } panel })
                yield return ["panel", stack.ToString(), panel];
        }
        foreach (var (control, _, pixel) in ScreenReport.Targets().Where(target => target.Control.GetComponent<IPointerClickHandler>() != null))
        {
            var place = window.ToWindowPixel(pixel);
            yield return ["control", $"{(int)place.X} {(int)place.Y}", control.Path, .. ScreenReport.TextsOn(control)];
        }
        foreach (var text in ScreenReport.Texts())
            yield return ["text", text];
    }
}

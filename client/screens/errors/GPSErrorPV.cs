namespace Trailvex.Client;

[Template("ui/GPSError")]
public class GPSErrorPV : ErrorPV, ILayout<GPSErrorPV>
{
    public static Element Layout(GPSErrorPV v) => v.Panel("Critical", "GPSError", "location", Palette.Sun,
        v.Words("No location", "The valley can't see you run.", "Allow the location for this game, and switch it on.", Palette.SkyDeep),
        v.Controls(Parts.Button("Settings", (Action?)null, Look.Main).As(out v.Ok)));
}

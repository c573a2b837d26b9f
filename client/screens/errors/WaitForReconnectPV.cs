namespace Trailvex.Client;

[Template("ui/WaitForReconnect")]
public class WaitForReconnectPV : ErrorPV, ILayout<WaitForReconnectPV>
{
    public static Element Layout(WaitForReconnectPV v) => v.Panel("Critical", "WaitForReconnect", "run", Palette.Sky,
        v.Words("Catching up", "Your team is just round the bend.", "", Palette.SkyDeep));
}

using Trailvex.Client.Run;

namespace Trailvex.Client.RunScreens;

/// <summary>When the run-finished screen comes up, and the tips that it picks from.</summary>
public class RunFinishedSettings : Asset
{
    /// <summary>The end reasons for which the screen appears. The others have screens of their own.</summary>
    public List<RunEndReason> DisplayForReasons = [];

    public List<string> tipsList = [];
}

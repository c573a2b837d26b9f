namespace Trailvex.Engine;

/// <summary>Periodic work that continues while the game is in the background.</summary>
public interface IBackground
{
    /// <summary>Calls <paramref name="run"/> with the returned id every period, until stopped.</summary>
    int Start(int periodMs, Action<int> run, Action<int> expired);

    void Stop(int id);
}

namespace Trailvex.Engine;

/// <summary>Work that goes on while the player looks at something else.</summary>
public interface IBackground
{
    /// <summary>Calls <paramref name="run"/> with the returned id every period, until stopped.</summary>
    int Start(int periodMs, Action<int> run, Action<int> expired);

    void Stop(int id);
}

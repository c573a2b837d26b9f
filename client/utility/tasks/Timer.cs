namespace Trailvex.Client.Utility;

/// <summary>A stopwatch that its owner ticks once a frame.</summary>
public class Timer
{
    public Timer(bool startOnCtor) => IsRunningTimer = startOnCtor;

    public Timer(float startingTime, bool startOnCtor) : this(startOnCtor) => Time = startingTime;

    /// <summary>In seconds.</summary>
    public float Time { get; private set; }

    public bool IsRunningTimer { get; private set; }

    public Timer StartTimer(float startingTime = 0)
    {
        Time = startingTime;
        IsRunningTimer = true;
        return this;
    }

    public Timer Stop()
    {
        IsRunningTimer = false;
        return this;
    }

    /// <summary>Sets the time to 0 without stopping the timer.</summary>
    public Timer Reset()
    {
        Time = 0;
        return this;
    }

    public Timer Tick()
    {
        if (IsRunningTimer)
            Time += Engine.Time.Delta;
        return this;
    }

    /// <summary>Hours, minutes and seconds: 1:02:05.</summary>
    public string GetDisplayTime() => TimeSpan.FromSeconds(Time).ToString(@"h\:mm\:ss");
}

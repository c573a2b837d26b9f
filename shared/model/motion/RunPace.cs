namespace OskelShared.Package.Model.Motion;

/// <summary>How fast somebody runs, measured against their own paces.</summary>
public enum RunPace { Stopped, Normal, Slow, Fast }

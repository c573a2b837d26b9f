namespace OskelShared.Package.Simulation;

/// <summary>Knows whether it has changed since its last broadcast to observers.</summary>
public interface IDirty
{
    bool Dirty { get; set; }
    void ResetDirty();
}

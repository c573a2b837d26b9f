namespace OskelShared.Package.Simulation;

/// <summary>A number on a mission's card. <see cref="MissionArea"/> singles out "Length" and "Intensity".</summary>
public class MissionStat
{
    public string Title = "";
    public SpriteAssetReference? IconReference;
    public int Value;
    public int MaxValue;
}

using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>A number on the card of a piece of gear.</summary>
public class GearStat
{
    public string Effect = "";
    [JsonIgnore] public SpriteAssetReference? IconReference;
    public Color Color;
    public int Value;
    public int MaxValue;
}

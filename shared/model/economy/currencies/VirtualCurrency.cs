using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>A currency of the game. Two are the same when their codes are, whatever their content ids.</summary>
public partial class VirtualCurrency : GameData, IGameDataAssetReferenceCached, IAuthoredCheck
{
    /// <summary>The two characters by which the backend and all records name the currency.</summary>
    public string? CurrencyCode;

    /// <summary>The name of one unit.</summary>
    public string? DisplayName;

    /// <summary>The name of many units.</summary>
    [JsonIgnore] public string? DisplayNameMany;

    /// <summary>What a new player starts with.</summary>
    public uint InitialDeposit;

    public uint RechargeRate;

    /// <summary>The balance up to which recharging goes.</summary>
    public uint RechargeMax;

    [JsonIgnore] public SpriteAssetReference? IconReference;
    [JsonIgnore] public SpriteAssetReference? IconManyReference;

    /// <summary>The icon shown beside a quantity.</summary>
    [JsonIgnore] public SpriteAssetReference? QuantityIconReference;

    /// <summary>The icon set that puts the currency's icon inside text.</summary>
    [JsonIgnore] public RichTextSpriteAssetReference? SpriteAssetReference;

    public static bool operator ==(VirtualCurrency? left, VirtualCurrency? right) => TestEquality(left, right);
    public static bool operator !=(VirtualCurrency? left, VirtualCurrency? right) => !TestEquality(left, right);

    public static bool TestEquality(VirtualCurrency? left, VirtualCurrency? right) =>
        ReferenceEquals(left, right) || (left is not null && right is not null && left.CurrencyCode == right.CurrencyCode);

    public override bool Equals(object? other) => other is VirtualCurrency currency && TestEquality(this, currency);

    public override int GetHashCode() => CurrencyCode!.GetHashCode();

    public IEnumerable<string> Check()
    {
        if (!ValidCode().IsMatch(CurrencyCode ?? ""))
            yield return $"Currency code \"{CurrencyCode}\" is invalid. "
                + "Currency codes for virtual currencies must be exactly 2 uppercase alphanumeric characters.";
    }

    /// <exception cref="ApplicationException">The code isn't two capitals or digits.</exception>
    [SuppressMessage("Usage", "CA2201", Justification = "Broken content is reported as ApplicationException throughout the model.")]
    public VirtualCurrencyData ToAdminModel()
    {
        if (Check().FirstOrDefault() is { } problem)
            throw new ApplicationException(problem);

        return new VirtualCurrencyData
        {
            CurrencyCode = CurrencyCode,
            DisplayName = DisplayName,
            InitialDeposit = (int)InitialDeposit,
            RechargeRate = (int)RechargeRate,
            RechargeMax = (int)RechargeMax,
        };
    }

    public virtual FrameTask ReleaseCached() =>
        FrameTask.WhenAll(
            IconReference?.ReleaseCached() ?? default,
            IconManyReference?.ReleaseCached() ?? default,
            QuantityIconReference?.ReleaseCached() ?? default,
            SpriteAssetReference?.ReleaseCached() ?? default);

    [GeneratedRegex(@"\A[A-Z0-9]{2}\z")]
    private static partial Regex ValidCode();
}

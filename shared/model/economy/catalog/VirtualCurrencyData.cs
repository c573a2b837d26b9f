namespace OskelShared.Package.Model.Economy;

/// <summary>A currency in the format of the backend's catalog.</summary>
public class VirtualCurrencyData
{
    public string? CurrencyCode;
    public string? DisplayName;
    public int? InitialDeposit;
    public int? RechargeRate;
    public int? RechargeMax;
}

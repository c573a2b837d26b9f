namespace OskelShared.Package.Model.Economy;

/// <summary>A currency as the backend's catalog takes it.</summary>
public class VirtualCurrencyData
{
    public string? CurrencyCode;
    public string? DisplayName;
    public int? InitialDeposit;
    public int? RechargeRate;
    public int? RechargeMax;
}

namespace Trailvex.Client;

/// <summary>The field for the baseline pace, with its buttons.</summary>
public partial class ManualPaceConfigurationPV : AbstractGenericModalPopupPV<ManualPaceConfigurationPVC, ManualPaceConfigurationPV>
{
    public (ManualPaceConfigurationPVC.EManualPaceConfigurationResult, PaceValue) LastResult { get; set; }
}

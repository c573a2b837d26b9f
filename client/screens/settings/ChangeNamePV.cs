using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class ChangeNamePV : AccountFormPV<ChangeNamePVC>
{
    internal Button EnabledSetNameButton = null!;

    /// <summary>A disabled stand-in, shown while <see cref="EnabledSetNameButton"/> is hidden.</summary>
    internal Button DisabledSetNameButton = null!;

    protected override InputFieldWithTitleAndErrorText[] Fields => [InputDisplayName];

    public override void SetLinkAccountButtonEnabled(bool enabled)
    {
        EnabledSetNameButton.SceneObject.SetActive(enabled);
        DisabledSetNameButton.SceneObject.SetActive(!enabled);
    }

    /// <summary>An empty field is invalid but shows no error.</summary>
    public override bool ValidateAllFields() => InputDisplayName.CurrentInput.TrimToNull() is { } name && controller.ValidateDisplayName(name);

    public void OnChangeNameButtonPressed() => Send();
    public void OnCancelButtonPressed() => CancelThisModal();
}

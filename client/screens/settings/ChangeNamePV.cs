namespace Trailvex.Client;

public partial class ChangeNamePV : PanelViewSelfController<ChangeNamePVC>, IModalPanelView
{
    internal InputFieldWithTitleAndErrorText InputDisplayName = null!;
    internal Button EnabledSetNameButton = null!;

    /// <summary>Stands in the place of the other one while that can't be used.</summary>
    internal Button DisabledSetNameButton = null!;

    /// <summary>Shown at the end instead of the screen below, when it is wanted.</summary>
    internal PanelTypeAssetReference ReturnToPanel = null!;
    internal bool ShouldReturnToPanel;

    private CancellationToken CurrentCt;

    /// <summary>Settled when the player has chosen a name, or leaves.</summary>
    private FrameTaskSource? BeginChangeNameTcs;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        PrepareModalTcs(cancellationToken);
        ResetAllInputStates(false);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        await base.HideAsync(cancellationToken);
        CancelThisModal();
    }

    public void ResetAllInputStates(bool alsoResetInput)
    {
        InputDisplayName.ResetState(alsoResetInput);
        SetLinkAccountButtonEnabled(false);
    }

    public void SetLinkAccountButtonEnabled(bool enabled)
    {
        EnabledSetNameButton.SceneObject.SetActive(enabled);
        DisabledSetNameButton.SceneObject.SetActive(!enabled);
    }

    public void PrepareModalTcs(CancellationToken cancellationToken)
    {
        CurrentCt = cancellationToken;
        BeginChangeNameTcs?.TrySetCanceled();
        var source = BeginChangeNameTcs = new();
        cancellationToken.Register(() => source.TrySetCanceled());
    }

    /// <summary>Lets the player try again.</summary>
    public void ResetModalView() => PrepareModalTcs(CurrentCt);

    /// <summary>An empty field is no error yet.</summary>
    public bool ValidateAllFields() => InputDisplayName.CurrentInput.TrimToNull() is { } name && controller.ValidateDisplayName(name);

    /// <summary>For the field's change.</summary>
    public void ValidateUserInput() => SetLinkAccountButtonEnabled(ValidateAllFields());

    public void OnChangeNameButtonPressed()
    {
        if (ValidateAllFields()) BeginChangeNameTcs?.TrySetResult();
    }

    public void OnCancelButtonPressed() => BeginChangeNameTcs?.TrySetCanceled();

    public void CancelThisModal()
    {
        var source = BeginChangeNameTcs;
        BeginChangeNameTcs = null;
        source?.TrySetCanceled();
    }

    /// <summary>Ends when the player has chosen a valid name; cancelled when the player leaves.</summary>
    public async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        if (BeginChangeNameTcs is not { IsPending: true }) PrepareModalTcs(CurrentCt);
        await BeginChangeNameTcs!.Task;
        SetLinkAccountButtonEnabled(false);
        return true;
    }
}

namespace OskelShared.Package.Rules;

/// <summary>Whether the account has a wallet of that kind; false while the lookup is pending.</summary>
public sealed class IsExternalWalletLinkedToAccountCondition : Condition, ITestedInPlayersLife
{
    public WalletAddressType WalletType;

    protected internal override bool Test<C>(C context, int decisionId) => Lookup(context).TryTake(out var address) && address != null;

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId) => await Lookup(context) != null;

    private FrameTask<string?> Lookup(object context) => ContextOwners.PlayerOf(context)!.GetLinkedExternalWalletAddressAsync(WalletType);
}

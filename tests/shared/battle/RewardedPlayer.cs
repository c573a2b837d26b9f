using System.Reflection;

namespace OskelShared.Tests;

/// <summary>A persistent player to whom rewards are granted; he only counts them.</summary>
public class RewardedPlayer : DispatchProxy
{
    private readonly Dictionary<string, int> rewards = [];

    public interface IContext : IEternalPlayerContext, IGrantsRewards;

    public static (IContext Context, IReadOnlyDictionary<string, int> Rewards) Create()
    {
        var context = Create<IContext, RewardedPlayer>();
        return (context, ((RewardedPlayer)(object)context).rewards);
    }

    protected override object? Invoke(MethodInfo? method, object?[]? args)
    {
        switch (method!.Name)
        {
            case nameof(IEternalPlayerContext.RewardItem):
                Count(((BaseItem)args![0]!).Name, (int)args[1]!);
                break;
            case nameof(IEternalPlayerContext.RewardCurrency):
                Count(((VirtualCurrency)args![0]!).Name, (int)args[1]!);
                break;
            case nameof(IEternalPlayerContext.RewardPlayerExp):
                Count("experience", (int)args![0]!);
                break;
        }
        return method.ReturnType.IsValueType && method.ReturnType != typeof(void) ? Activator.CreateInstance(method.ReturnType) : null;
    }

    private void Count(string what, int quantity) => rewards[what] = rewards.GetValueOrDefault(what) + quantity;
}

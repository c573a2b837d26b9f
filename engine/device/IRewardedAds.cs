namespace Trailvex.Engine;

/// <summary>Videos that earn the player a reward. Each load and each show gets exactly one end callback.</summary>
public interface IRewardedAds
{
    bool IsInitialized { get; }
    void Initialize(string gameId, bool test, IAdInitListener l);
    void Load(string unitId, IAdListener l);
    void Show(string unitId, IAdListener l);
}

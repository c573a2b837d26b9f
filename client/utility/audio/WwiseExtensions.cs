/*
 * Reads a sound bank's state through its object reference and makes its loading awaitable.
 * LoadAddressableBankAsync requests the load and then waits in stages: until the state leaves
 * Unloaded, until there is a valid handle to report progress from, and until loading has ended.
 * GetAddressableBankDownloadProgress combines the same state and handle for callers that poll
 * instead.
 */
namespace Trailvex.Client.Utility;

/// <summary>Loads sound banks and reports their progress.</summary>
public static class WwiseExtensions
{
    public static BankLoadState GetLoadState(this Bank bank) => bank.WwiseObjectReference?.LoadState ?? BankLoadState.Unloaded;

    public static bool IsStillLoading(this BankLoadState state) => state is BankLoadState.WaitingForInitBankToLoad or BankLoadState.Loading;
    public static bool IsUnloaded(this BankLoadState state) => state == BankLoadState.Unloaded;
    public static bool IsLoaded(this BankLoadState state) => state == BankLoadState.Loaded;
    public static bool IsLoadedOrFailed(this BankLoadState state) => state is BankLoadState.Loaded or BankLoadState.LoadFailed;

    /// <summary>Gets the load handle of the bank's language-neutral sounds, or else of those in the current language.</summary>
    public static bool TryGetWwiseAddressableBankData(this WwiseAddressableSoundBank? addressableSoundBank, out AssetHandle<Asset> bankData)
    {
        bankData = default;
        return addressableSoundBank is { Data: var data }
            && (data.TryGetValue(WwiseAddressableSoundBank.WithoutWords, out bankData) || data.TryGetValue(SoundEngine.CurrentLanguage, out bankData));
    }

    /// <summary>
    /// The state is asked first, so a loaded bank reads as completed whatever its handle reports.
    /// Without a valid handle the progress is zero.
    /// </summary>
    public static ProgressValue GetAddressableBankDownloadProgress(this Bank bank) =>
        bank.GetLoadState().IsLoaded() ? ProgressValue.Completed
        : bank.WwiseObjectReference.TryGetWwiseAddressableBankData(out var data) && data.IsValid ? new(data.Progress)
        : ProgressValue.Zero;

    /// <summary>Completes when the bank has loaded or failed, and returns the time taken.</summary>
    /// <param name="onProgress">Called with values from 0 to 1.</param>
    public static async FrameTask<TimeSpan> LoadAddressableBankAsync(this Bank bank, Action<float>? onProgress = null)
    {
        var start = Time.UtcNow;
        onProgress?.Invoke(0);
        bank.Load();
        // The last wait only tests for the loading states, and Unloaded isn't one of them. Without
        // this step it could pass before loading had begun.
        await FrameTask.WaitUntil(() => !bank.GetLoadState().IsUnloaded());
        if (bank.WwiseObjectReference.TryGetWwiseAddressableBankData(out var data))
        {
            // The condition writes each handle it reads into data, so the valid one that ends the
            // wait is the one awaited below. A bank that finishes or fails first ends the wait
            // too, and progress reporting is skipped.
            await FrameTask.WaitUntil(() => TryGetData(out data) || bank.GetLoadState().IsLoadedOrFailed());
            if (!bank.GetLoadState().IsLoadedOrFailed() && data.IsValid)
                await data.WithProgress(fraction => onProgress?.Invoke(fraction));
        }

        await FrameTask.WaitUntil(() => !bank.GetLoadState().IsStillLoading());
        return Time.UtcNow - start;

        bool TryGetData(out AssetHandle<Asset> handle) => bank.WwiseObjectReference.TryGetWwiseAddressableBankData(out handle) && handle.IsValid;
    }
}

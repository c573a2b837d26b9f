/*
 * Loads banks sequentially, skipping those already loaded, and turns each bank's progress into
 * progress for the whole list. Gear uses the plain list loader; a mission area uses the reporting
 * one and publishes its fractions to the data store. The routine's steps call these methods again
 * for banks they have seen before, relying on the skip to make that cheap.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

// Loading banks, one at a time. A bank that fails counts as finished and is tried again when it is next needed.
public partial class WwiseAddressableLifecycleController
{
    public static async FrameTask LoadSoundBankIfNotYetLoadedAsync(Bank bank, IProgress<float>? onProgress = null)
    {
        if (bank.GetLoadState().IsLoaded())
        {
            log.Debug($"Sound bank '{bank.Name}' is already loaded. Skipping loading the sound bank.'");
            // Reports completion even without a load, so that a list containing loaded banks still
            // advances.
            onProgress?.Report(1);
            return;
        }

        log.Debug($"Started loading sound bank '{bank.Name}'.");
        var duration = await bank.LoadAddressableBankAsync(fraction => onProgress?.Report(fraction));
        log.Debug($"Finished loading sound bank '{bank.Name}' after {(long)duration.TotalMilliseconds}ms. Current load state is: {bank.GetLoadState()}");
    }

    public static async FrameTask InternalLoadListOfSoundBanksAsync(List<Bank> banksList)
    {
        foreach (var bank in banksList)
            await LoadSoundBankIfNotYetLoadedAsync(bank);
    }

    /// <summary>An empty list reports nothing.</summary>
    public static async FrameTask InternalLoadListOfSoundBanksAsync(List<Bank> banksList, DecimalProgress onProgress)
    {
        foreach (var (index, bank) in banksList.Index())
        {
            var bankProgress = new DecimalProgress();
            // Each bank fills an equal share of the list. With 4 banks, the second (index 1) at
            // 0.5 gives (0.5 + 1) / 4 = 0.375.
            bankProgress.OnProgressChanged += changed => onProgress.Report((changed.Current.Value + index) / banksList.Count);
            try
            {
                await LoadSoundBankIfNotYetLoadedAsync(bank, bankProgress);
                // Moves to the end of this bank's share even if the bank never reported 1; the
                // second of 4 ends at 0.5.
                onProgress.Report((index + 1f) / banksList.Count);
            }
            finally
            {
                // Detached so that a late report from this bank can't pull the total back while
                // the next one loads.
                bankProgress.OnProgressChanged = default;
            }
        }
    }

    /// <summary>
    /// A player without gear has nothing to load, so callers needn't check for null.
    /// </summary>
    public static FrameTask InternalLoadSoundbanksForGearAsync(Gear? gear) =>
        gear == null ? FrameTask.CompletedTask : InternalLoadListOfSoundBanksAsync(gear.GearSoundBanks);

    /// <summary>Publishes the area's progress in the data store, where its card reads it. An area without banks is complete.</summary>
    public static async FrameTask InternalLoadSoundbanksForMissionAreaAsync(MissionArea missionArea)
    {
        if (missionArea.SoundBanks is not { Count: > 0 } banks)
        {
            PublishProgress(missionArea, ProgressValue.Completed);
            return;
        }

        // Resets the published value before the first bank reports; banks that are already loaded
        // then raise it again at once.
        PublishProgress(missionArea, ProgressValue.Zero);
        var progress = new DecimalProgress();
        progress.OnProgressChanged += UpdateDatastoreProgress;
        try
        {
            await InternalLoadListOfSoundBanksAsync(banks, progress);
        }
        finally
        {
            // Runs on failure too, so no later report through this object reaches the area's
            // published progress.
            progress.OnProgressChanged -= UpdateDatastoreProgress;
        }

        void UpdateDatastoreProgress(DecimalProgress changed) => PublishProgress(missionArea, changed.Current);
    }

    private static void PublishProgress(MissionArea missionArea, ProgressValue progress) =>
        DataStore.Set(DataPaths.GetMissionAreaAddressablesLoadingProgressPath(missionArea), progress);
}

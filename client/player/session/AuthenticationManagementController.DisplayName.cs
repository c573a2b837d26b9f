/*
 * Changes the player's display name and generates one for accounts that have none. A name chosen
 * by the player is sent once and errors go to the caller, while a generated name is retried with
 * new digits by SetDefaultDisplayNameForPlayer. Both paths end in KeepDisplayName, which updates
 * the login data and the DataStore together.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

// The player's display name.
public partial class AuthenticationManagementController
{
    /// <summary>
    /// A pause of 1000 ms follows each failed attempt, the last included, so five failures take at
    /// least 5 seconds before the exception.
    /// </summary>
    private const int DisplayNameAttempts = 5;

    /// <summary>What the name of a new account begins with; random digits follow.</summary>
    public string DefaultDisplayName = "";

    /// <summary>
    /// Counts digits: a length of 4 allows 10,000 different names per prefix. A shorter suffix
    /// makes collisions, and so retries, more likely.
    /// </summary>
    public int DefaultDisplayNameSuffixLength;

    public async FrameTask<UpdateUserTitleDisplayNameResult> UpdateDisplayName(string displayName)
    {
        log.Info($"Attempting to change the player's display name to: {displayName}");
        var answer = await AuthenticationService.UpdateUserDisplayName(displayName);
        log.Info($"Successfully updated the player's display name to: {displayName}");
        // Keeps the name from the answer rather than the requested one, so the local copy matches
        // what the backend reports.
        KeepDisplayName(answer.DisplayName);
        return answer;
    }

    public async FrameTask SetDefaultDisplayNameIfNoneHasBeenSetAlready()
    {
        if (!string.IsNullOrEmpty(DisplayName))
            return;

        log.Info("No display name has been set. Will generate a new display name for this account.");
        await SetDefaultDisplayNameForPlayer();
        log.Info($"The display name {DisplayName} has been generated for this account.");
    }

    /// <summary>
    /// Doesn't check whether the name is free; TrySetDisplayName learns that from the backend.
    /// </summary>
    public string GenerateDefaultDisplayName() => DefaultDisplayName + RandomStringUtils.RandomNumeric(DefaultDisplayNameSuffixLength);

    public async FrameTask SetDefaultDisplayNameForPlayer()
    {
        try
        {
            for (var attempt = 1; attempt <= DisplayNameAttempts; attempt++)
            {
                if (await TrySetDisplayName(GenerateDefaultDisplayName()))
                    return;
                await FrameTask.Delay(1000);
            }

            throw new RequestErrorException(
                nameof(SetDefaultDisplayNameForPlayer),
                PlayFabErrorCode.UnknownError,
                $"Failed to set a default display name for the user account after {DisplayNameAttempts}!");
        }
        catch (Exception e)
        {
            // Also receives the exception thrown after the last attempt, so running out of
            // attempts is logged like any other failure.
            log.Error("An error occurred while attempting to set the default display name for the player.", e);
            throw;
        }
    }

    /// <summary>False when a retry may succeed.</summary>
    private async FrameTask<bool> TrySetDisplayName(string name)
    {
        // Only the two errors caught below lead to a retry. Any other exception leaves the loop at
        // once.
        try
        {
            KeepDisplayName((await AuthenticationService.UpdateUserDisplayName(name)).DisplayName);
            return true;
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.AccountNotFound)
        {
            log.Warn("Account not found. This is most likely due to a delay with PlayFab creating a new account for us. Waiting 1000ms and trying again.");
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.NameNotAvailable)
        {
            log.Info($"The default generated display name {name} was already taken. Will generate a new one and try again in 1000ms.");
        }

        return false;
    }

    /// <summary>
    /// Call it only while logged in. Missing payload and profile objects are created and attached
    /// to the login, so the name isn't lost when the login came without them.
    /// </summary>
    private static void KeepDisplayName(string? displayName)
    {
        var info = Login!.InfoResultPayload ??= new();
        info.PlayerProfile ??= new();
        info.PlayerProfile.DisplayName = displayName;
        DataStore.Set(DataStoreDisplayNamePath, displayName);
    }
}

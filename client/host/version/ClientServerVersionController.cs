/*
 * Compares the app's version with the backend's after login and, when the app is older, waits for
 * the subscribers of OnVersionMismatch. CompareServerAndClientVersions, which CreateOperations
 * hands to the bootstrapping, picks the store for updates, has TryGetServerVersionPostLogin fill
 * CurrentServerVersion, and gives both versions to a static comparison. UpdatePlatform and
 * FailedToMatchVersion are set before the event is raised, so subscribers can rely on them. Check
 * reports authored stores and addresses that break the rules, and a console action runs the
 * comparison on known pairs.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>Stops an outdated client at start-up and points the player to the update.</summary>
public class ClientServerVersionController : GameController<ClientServerVersionController>, IBootstrapController, IAuthoredCheck
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClientServerVersionController));

    /// <summary>Raised when the game is out of date; the check waits for its subscribers.</summary>
    [NotAuthored] public DistinctSubscriberAsyncActionEvent OnVersionMismatch;

    [Authored] private List<InstallPlatform> installPlatforms = [];
    [Authored] private string devURL = "";
    [Authored] private string prodURL = "";

    /// <summary>Null until the backend has answered.</summary>
    public string? CurrentServerVersion { get; private set; }

    /// <summary>Where this device gets its updates.</summary>
    public InstallPlatform? UpdatePlatform { get; private set; }

    /// <summary>
    /// Set only once both versions are known. It is false before that too, so false alone doesn't
    /// prove a match.
    /// </summary>
    public bool FailedToMatchVersion { get; private set; }

    /// <summary>Whether the client is at least as new as the server.</summary>
    public static bool IsClientVersionUpToDateWithTheServerVersion(string clientVersion, string serverVersion)
    {
        // Identical text needs no parsing, so equal versions pass even when their parts aren't
        // numbers.
        if (clientVersion == serverVersion)
            return true;

        var client = clientVersion.Split('.');
        var server = serverVersion.Split('.');
        if (client.Length != server.Length)
            log.Warn(
                $"Server version has a different number of parts than the client version. Server version {serverVersion} has {server.Length} parts and "
                + $"client version {clientVersion} has {client.Length} parts. This might cause version checking to not work quite right.");

        // Zip stops at the end of the shorter version, so surplus parts count only in the length
        // comparison below.
        foreach (var (clientPart, serverPart) in client.Zip(server))
        {
            // Compared as numbers, 22 is more than 3, though "22" sorts before "3" as text.
            // Leading zeros vanish as well, so "00" equals "0".
            if (int.TryParse(clientPart, out var clientNumber) && int.TryParse(serverPart, out var serverNumber))
            {
                // The first unequal pair decides: client 1.0.0 against server 0.22.0 returns true
                // at 1 > 0, before 22 is looked at.
                if (clientNumber != serverNumber)
                    return clientNumber > serverNumber;
                continue;
            }

            log.Warn("Could not parse either the server or client version part into an integer. Must fall back on string CompareTo!");
            if (CompareAlphabetically(clientPart, serverPart) > 0)
                return true;
        }

        // Reached when no part has decided. "1.0.0" against "1.0" gives 3 >= 2 and passes, while
        // "1.0" against "1.0.0" gives 2 >= 3 and counts as out of date.
        return client.Length >= server.Length;
    }

    /// <summary>
    /// Only absolute addresses pass, so "updates/latest" fails, as does a scheme such as ftp. Uri
    /// turns the scheme into lower case, so "HTTPS" is accepted too.
    /// </summary>
    public static bool IsURL(string uriName) => Uri.TryCreate(uriName, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    public static bool ValidatePlatformsExist(List<InstallPlatform>? platforms) => platforms is { Count: > 0 };

    /// <summary>A self-test for the developers' console.</summary>
    public static void TestVersionComparisons()
    {
        ThrowIfVersionComparisonFails("0.1.0", "0.22.0", false);
        ThrowIfVersionComparisonFails("0.22.0", "0.1.0", true);
        ThrowIfVersionComparisonFails("1.0.0", "0.22.0", true);
        ThrowIfVersionComparisonFails("0.22.0", "1.0.0", false);
        // Differs as text but not as numbers, so all parts tie and the equal lengths make it true.
        ThrowIfVersionComparisonFails("1.00.0", "1.0.0", true);
        ThrowIfVersionComparisonFails("1.00.0", "1.00.0", true);
        ThrowIfVersionComparisonFails("1.0.0", "1.0", true);
        ThrowIfVersionComparisonFails("1.0.0", "1.00.2", false);
        log.Info("All version comparison tests pass!");
    }

    /// <summary>
    /// Throws at the first wrong answer, so TestVersionComparisons logs its success only when every
    /// pair has passed.
    /// </summary>
    public static void ThrowIfVersionComparisonFails(string clientVersion, string serverVersion, bool expected)
    {
        if (IsClientVersionUpToDateWithTheServerVersion(clientVersion, serverVersion) != expected)
            throw new InvalidOperationException($"Test Failed: {clientVersion} {serverVersion}");
    }

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.PostLogin, CompareServerAndClientVersions, nameof(CompareServerAndClientVersions), 1, false)];

    public async FrameTask CompareServerAndClientVersions()
    {
        UpdatePlatform = FindInstallPlatform();
        await TryGetServerVersionPostLogin();
        var client = Device.App.Version;
        // TryGetServerVersionPostLogin catches a failed request, so a missing answer shows up here
        // as null. Throwing keeps an unknown version from counting as a match.
        var server = CurrentServerVersion ?? throw new InvalidOperationException("The server's version is not known.");
        FailedToMatchVersion = !IsClientVersionUpToDateWithTheServerVersion(client, server);
        if (!FailedToMatchVersion)
        {
            log.Info($"Success! Client version: {client} Server Version: {server} are up to date!");
            return;
        }

        log.Info($"Client version: {client} and Server Version: {server} do not match!");
        await OnVersionMismatch.InvokeAsync(parallel: true);
    }

    public async FrameTask TryGetServerVersionPostLogin()
    {
        try
        {
            CurrentServerVersion = (await ClientServerVersionService.Instance.GetCurrentServerVersion()).Version;
        }
        catch (RequestErrorException e)
        {
            log.FatalUnsupported(e);
        }
    }

    /// <summary>
    /// Only tries out the call without a login: the service logs the answer, and
    /// CurrentServerVersion stays as it is.
    /// </summary>
    public async FrameTask TryGetServerVersionAnonymously()
    {
        try
        {
            await ClientServerVersionService.Instance.GetCurrentServerVersion(devURL);
        }
        catch (Exception e)
        {
            log.Error("Encountered error in anonymous call", e);
        }
    }

    /// <summary>The store that serves this device, or else the first one.</summary>
    public InstallPlatform FindInstallPlatform()
    {
        log.Info($"Install source: {Device.App.InstallerName}");
        if (installPlatforms.Find(platform => platform.AssociatedPlatform == Device.App.PlatformCode) is { } own)
            return own;

        log.Error("no install platform found for this device! Using default (first) platform.");
        // Needs at least one entry, a rule whose breach Check reports.
        return installPlatforms[0];
    }

    public IEnumerable<string> Check()
    {
        if (!ValidatePlatformsExist(installPlatforms))
            yield return $"{nameof(installPlatforms)} is empty";
        // Store and backend addresses take the same test, and each failure yields its own message,
        // so one run lists them all.
        foreach (var address in installPlatforms.Select(platform => platform.URL).Append(devURL).Append(prodURL).Where(address => !IsURL(address)))
            yield return $"\"{address}\" is no web address";
    }

    protected override void OnEnable() => Device.Console.AddAction(this, "Test version comparisons", TestVersionComparisons);

    protected override void OnDisable() => Device.Console.RemoveActions(this);

    /// <summary>"a" before "A" before "b". The game runs without culture data, where a comparison by culture is ordinal.</summary>
    private static int CompareAlphabetically(string first, string second) =>
        string.Compare(first, second, StringComparison.OrdinalIgnoreCase) is not 0 and var order ? order : string.CompareOrdinal(second, first);
}

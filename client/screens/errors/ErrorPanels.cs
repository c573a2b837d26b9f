/*
 * Ties each error panel's asset path to its controller type, its view type and the stack it is
 * shown on. Code names a panel by its constant: a layout passes its own to Panel, and
 * WaitForReconnectPVC wraps one to find the rejoin offer. Layouts also repeat the stack name, so
 * moving a panel to another stack means changing both places.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Panels]
public static class ErrorPanels
{
    [Panel<GPSErrorPVC, ErrorPV>(StackName.Critical)]
    public const string GPSError = "panels/GPSError";

    [Panel<ReconnectAfterLoginPVC, ErrorPV>(StackName.Critical)]
    public const string ReconnectAfterLogin = "panels/ReconnectAfterLogin";

    [Panel<WaitForReconnectPVC, ErrorPV>(StackName.Critical)]
    public const string WaitForReconnect = "panels/WaitForReconnect";

    /// <summary>
    /// Differs from the other entries in its own view type, BugReportPV, and in using the main
    /// stack.
    /// </summary>
    [Panel<BugReportPVC, BugReportPV>(StackName.Main)]
    public const string BugReport = "panels/BugReport";

    [Panel<ReconnectingErrorPVC, ErrorPV>(StackName.Critical)]
    public const string ReconnectingError = "panels/ReconnectingError";

    [Panel<ConnectionFailedErrorPVC, ErrorPV>(StackName.Critical)]
    public const string ConnectionFailedError = "panels/ConnectionFailedError";

    [Panel<CriticalErrorPVC, ErrorPV>(StackName.Critical)]
    public const string CriticalError = "panels/CriticalError";

    [Panel<FailedLoginPVC, ErrorPV>(StackName.Boot)]
    public const string FailedLogin = "panels/FailedLogin";

    [Panel<ClientServerVersionErrorPVC, ErrorPV>(StackName.Boot)]
    public const string ClientServerVersionError = "panels/ClientServerVersionError";

    [Panel<AddressablesPopupPVC, ErrorPV>(StackName.Boot)]
    public const string AddressablesPopup = "panels/AddressablesPopup";
}

/*
 * Gives the recovery email call a result type without fields.
 */
namespace OskelShared.Package.Core;

public class SendAccountRecoveryEmailResult : BaseJsonObject;

/*
 * Answers a request for a verification email without adding any field to the base type.
 */
namespace OskelShared.Package.Model.Player;

public class SendVerificationEmailResponse : BaseJsonObject;

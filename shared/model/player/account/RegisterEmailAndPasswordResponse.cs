/*
 * Answers an email registration without adding any field to the base type.
 */
namespace OskelShared.Package.Model.Player;

public class RegisterEmailAndPasswordResponse : BaseJsonObject;

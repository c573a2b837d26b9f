/*
 * Names the roles; None comes first, so an unset field holds it.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public enum PlayerRole { None, Attacker, Defender, Healer }

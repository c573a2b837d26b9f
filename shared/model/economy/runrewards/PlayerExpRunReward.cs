/*
 * Adds an amount of player experience to the common reward fields.
 */
namespace OskelShared.Package.Model.Economy;

public class PlayerExpRunReward : RunReward
{
    public override string? TypeName => "Exp";
    public int PlayerExp { get; set; }
}

/*
 * Reads the elapsed time and time limit of the context's skill and expresses them in the form
 * chosen by ExpressionType.
 */
namespace OskelShared.Package.Rules;

/// <summary>How long the skill was active, in seconds or as a share of the time it may be; no value when that is unlimited.</summary>
[EventParameter]
[VantleDropdownPath("Parameters", "Amount Of Time Skill Was Active")]
public sealed class AmountOfSkillActiveTimeThisSkillUsed : ComputedValue, INumberIn<SkillContext>
{
    /// <summary>
    /// Starts as ExactTimeSeconds, the first enum member, when no mode is given.
    /// </summary>
    public Mode ExpressionType;

    public AmountOfSkillActiveTimeThisSkillUsed() { }
    public AmountOfSkillActiveTimeThisSkillUsed(Mode expressionType) => ExpressionType = expressionType;

    public enum Mode { ExactTimeSeconds, Proportion, ExactPercentage, RoundedIntegerPercentage }

    public override string DescribeValue => $"{nameof(AmountOfSkillActiveTimeThisSkillUsed)}(\"{ExpressionType}\")";

    protected internal override IValue Provide<C>(C context)
    {
        // The pattern also fails when there is no skill.
        if (ContextOwners.SkillOf(context) is not { TheSkill.IsUnlimited: false } skill)
            return NullValue.Instance;

        var seconds = skill.TotalTimeElapsed.TotalSeconds;
        var limit = skill.CurrentMaxActiveTime.TotalSeconds;
        // A limit of 0 gives a share of 0 instead of a division by zero.
        var share = limit > 0 ? seconds / limit : 0;
        // With 1 of 8 seconds: 1, 0.125, 12.5 and 12, as Math.Round takes halves to the even
        // number.
        return ExpressionType switch
        {
            Mode.ExactTimeSeconds => new DoubleValue(seconds),
            Mode.Proportion => new DoubleValue(share),
            Mode.ExactPercentage => new DoubleValue(share * 100),
            _ => new IntValue((int)Math.Round(share * 100)),
        };
    }
}

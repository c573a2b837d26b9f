/*
 * Checks that the subclass search reports concrete types, even below an abstract generic base, and
 * compares bases by type and not by name; sorting makes the comparison independent of search
 * order.
 */
namespace Trailvex.Engine.Tests;

public sealed class GameAssembliesTests
{
    [Fact]
    public void Subclasses_are_found_through_abstract_and_generic_bases_but_not_through_a_namesake() =>
        Assert.Equal([typeof(Direct), typeof(Indirect)], GameAssemblies.SubclassesOf(typeof(Root)).OrderBy(type => type.Name));

    private abstract class Root;

    private abstract class Between<T> : Root;

    private sealed class Direct : Root;

    private sealed class Indirect : Between<int>;

    private static class Elsewhere
    {
        public abstract class Root;

        public sealed class Unrelated : Root;
    }
}

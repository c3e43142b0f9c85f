/*
 * Checks the list, dictionary and null-skipping helpers on small inputs whose results can be
 * worked out by hand. Where a helper draws at random, a test either expects what holds for every
 * possible draw or puts a scripted source in place of the shared one, so no result depends on
 * luck. Much of what is pinned concerns the edges: empty lists, counts that are too large or
 * negative, and missing values.
 */
#include "engine/base/Object.hpp"
#include "foundation/collections/CollectionExtensions.hpp"

#include <gmock/gmock.h>

#include <map>

using namespace Foundation;
using testing::ElementsAre;
using testing::UnorderedElementsAre;
using Lists = CollectionExtensions;

namespace {

// Says each draw.
class Draws final : public engine::Random {
public:
    explicit Draws(std::vector<int> draws) : Random(0), _draws(std::move(draws)) {}
    // Drawing past the end of the script throws std::out_of_range through at(), so a helper that
    // draws too often fails the test.
    std::uint64_t Bits() override { return std::uint64_t(_draws.at(_next++)); }
    std::size_t Count() const { return _next; }

private:
    std::vector<int> _draws;
    std::size_t _next = 0;
};

TEST(CollectionExtensions, PickFromWhatIsThere) {
    EXPECT_EQ(Lists::GetRandom(std::vector<int>{}), 0);
    int index = 5;
    EXPECT_EQ(Lists::GetRandom(std::vector{7}, index), 7);
    EXPECT_EQ(index, 0);
    EXPECT_EQ(Lists::GetRandom(std::map<std::string, int>{{"a", 1}}).second, 1);
    std::vector list{1, 2};
    // Three are asked of two elements, so 2 is among them whatever is drawn, and the place that
    // cannot be filled holds a default 0 at the end.
    EXPECT_THAT(Lists::GetRandomUnique(list, 3), testing::Contains(2));
    EXPECT_EQ(Lists::GetRandomUnique(list, 3).back(), 0);
    // The drawn element leaves the list: whether 1 or 2 is taken, the other is then at index 0 and
    // the sum is 3.
    EXPECT_EQ(Lists::ExtractRandom(list) + list.at(0), 3);
    EXPECT_THROW(Lists::GetRandomUnique(list, -1), std::invalid_argument);
}

TEST(CollectionExtensions, ShuffleWithOneDrawForEachPlaceOverTheWholeList) {
    // Three draws of three values make 27 scripts for only six orders, so the counts cannot be
    // equal. The 4s and 5s below add up to 27.
    std::map<std::string, int> orders;
    for (int first = 0; first < 3; ++first)
        for (int second = 0; second < 3; ++second)
            for (int third = 0; third < 3; ++third) {
                Draws draws({first, second, third});
                // Declared after the source it refers to, so it is destroyed first.
                const engine::SharedRandomOverride shared(draws);
                std::string list = "abc";
                Lists::Shuffle(list);
                ++orders[list];
                EXPECT_EQ(draws.Count(), 3u);
            }
    EXPECT_THAT(orders, ElementsAre(std::pair("abc", 4), std::pair("acb", 5), std::pair("bac", 5),
                                    std::pair("bca", 5), std::pair("cab", 4), std::pair("cba", 4)));
}

TEST(CollectionExtensions, CutListsIntoChunks) {
    const std::vector list{1, 2, 3, 4, 5, 6, 7};
    EXPECT_THAT(Lists::ChunkBy(list, 3),
                ElementsAre(ElementsAre(1, 2, 3), ElementsAre(4, 5, 6), ElementsAre(7)));
    // A size of 0 keeps the whole list in one chunk, while -1 gives seven chunks for seven
    // elements.
    EXPECT_EQ(Lists::ChunkBy(list, 0).size(), 1u);
    EXPECT_EQ(Lists::ChunkBy(list, -1).size(), 7u);
    EXPECT_TRUE(Lists::ChunkBy(std::vector<int>(), 3).empty());
}

TEST(CollectionExtensions, SortWithoutMovingEqualElements) {
    std::vector<std::pair<int, char>> list{{2, 'a'}, {1, 'b'}, {2, 'c'}};
    const auto byNumber = [](const auto& a, const auto& b) { return a.first - b.first; };
    Lists::BubbleSort(list, byNumber);
    EXPECT_THAT(list, ElementsAre(std::pair(1, 'b'), std::pair(2, 'a'), std::pair(2, 'c')));
    // Descending order is not the ascending result reversed: 'a' still stands before 'c', though
    // both have the number 2.
    Lists::BubbleSort(list, byNumber, true);
    EXPECT_THAT(list, ElementsAre(std::pair(2, 'a'), std::pair(2, 'c'), std::pair(1, 'b')));
    std::vector numbers{2, 1, 3};
    Lists::BubbleSort(numbers, true);
    EXPECT_THAT(numbers, ElementsAre(3, 2, 1));
}

TEST(CollectionExtensions, FindPlacesAndNeighbours) {
    const std::vector list{5, 1, 5};
    // The value stands at 0 and 2, and the last place is the one returned.
    EXPECT_EQ(Lists::IndexOf(list, 5), 2);
    EXPECT_EQ(Lists::IndexOf(list, 7), -1);
    EXPECT_EQ(Lists::Next(list, [](int value) { return value == 1; }), 5);
    // The match is the last element, so there is no neighbour: the result is a default 0, not the
    // first element again.
    EXPECT_EQ(Lists::Next(std::vector{1, 2}, [](int value) { return value == 2; }), 0);
    EXPECT_EQ(Lists::Average(std::vector<engine::Vector3>{{1, 2, 3}, {3, 2, 1}}), engine::Vector3(2, 2, 2));
}

TEST(DictionaryExtensions, TakeUnitsAwayUntilNothingIsLeft) {
    std::map<std::string, int> counts{{"a", 1}, {"b", 5}};
    DictionaryExtensions::DistributeDecrease(counts, 3);
    // Only the total is checked, 6 - 3 = 3, because the split between the keys is left open.
    // Indexing also copes with a key that has been removed, as it then counts as 0.
    EXPECT_EQ(counts["a"] + counts["b"], 3);
    counts = {{"a", 1}};
    // One unit is there and two are asked for. The unit is taken and its key removed before the
    // throw, so a caller that catches it finds the map already changed.
    EXPECT_THROW(DictionaryExtensions::DistributeDecrease(counts, 2), std::out_of_range);
    EXPECT_TRUE(counts.empty());
}

TEST(StructuresExtensions, LeaveOutWhatIsMissing) {
    std::vector<std::shared_ptr<int>> list;
    StructuresExtensions::AddWithoutNull(list, nullptr);
    StructuresExtensions::AddWithoutNull(list, std::make_shared<int>(1));
    StructuresExtensions::AddRangeWithoutNull(list, static_cast<decltype(list)*>(nullptr));
    const std::vector<std::shared_ptr<int>> more(2);
    // Only a missing range is skipped. The two null elements inside this one are added, which
    // makes 1 + 2 = 3.
    StructuresExtensions::AddRangeWithoutNull(list, &more);
    EXPECT_EQ(list.size(), 3u);
}

}

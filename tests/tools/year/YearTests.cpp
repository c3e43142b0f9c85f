#include "tools/year/YearOfPlay.hpp"

#include "game/ProjectInstaller.hpp"
#include "support/LogCapture.hpp"
#include "support/NumberFromOutside.hpp"

#include <gmock/gmock.h>

using namespace Tools;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

// What differs when this has happened to a promise of 500 coins under the name "gift".
std::vector<std::string> After(const std::function<void(PromiseBook& book)>& events) {
    PromiseBook book;
    book.Promise("gift", {{"money", 500}});
    events(book);
    return book.Differences();
}

TEST(PromiseBook, AddsUpWhenEachPromiseIsKeptOnce) {
    EXPECT_THAT(After([](auto& book) { book.Pay("gift-1", {{"money", 500}}); }), IsEmpty());
    EXPECT_THAT(After([](auto& book) {
                    book.Pay("gift-1", {{"money", 200}});
                    book.Pay("gift-2-1", {{"money", 300}});
                }),
                IsEmpty());
    EXPECT_THAT(After([](auto& book) {
                    book.Promise("balls", {{"plinko_balls", 2}});
                    book.Pay("balls-1", {{"money", 500}}, {{"plinko_balls", 250}}); // their event is over
                    book.Pay("gift-1", {{"money", 500}});
                }),
                IsEmpty());
    EXPECT_THAT(After([](auto&) {}), ElementsAre("gift: promised 500 money, paid nothing"));
    EXPECT_THAT(After([](auto& book) {
                    book.Pay("gift-1", {{"money", 500}});
                    book.Pay("gift-1", {{"money", 500}});
                }),
                ElementsAre("gift: promised 500 money, paid 1000 money"));
}

TEST(PromiseBook, ForgivesAKillWhatWasInTheAirButNoHalves) {
    EXPECT_THAT(After([](auto& book) { book.NoteKill(); }), IsEmpty());
    EXPECT_THAT(After([](auto& book) {
                    book.NoteKill();
                    book.Pay("gift-1", {{"money", 200}});
                }),
                ElementsAre(HasSubstr("paid 200 money")));
    EXPECT_THAT(After([](auto& book) {
                    book.NoteCalm();
                    book.NoteKill();
                }),
                ElementsAre(HasSubstr("paid nothing")));
}

TEST(PromiseBook, SeesThatABagIsEmptiedInFull) {
    const auto emptied = [](std::int64_t coins) {
        return After([coins](auto& book) {
            book.Pay("gift-1", {{"money", 500}});
            book.SeeBag("slot ", {{"money", 70}});
            book.Promise("slot 1", {{"money", coins}});
            book.Pay("slot 1-1", {{"money", coins}});
        });
    };
    EXPECT_THAT(emptied(70), IsEmpty());
    EXPECT_THAT(emptied(40), ElementsAre("slot : the bag had 70 money, and gave 40 money"));
}

//     DAYS=365 SEED=2 build/test/tests/year_tests
TEST(Year, GivesThePlayerAllThatHeWasPromised) {
    const LogCapture log;
    engine::SetContentFolder(PROJECT_FOLDER "/content");
    engine::SetDataFolder(testing::TempDir() + "year-" + std::to_string(getpid()));
    Cardkeep::AddGameContent();
    const int seed = NumberFromOutside("SEED", 1);
    for (const int number : {seed, seed + 1}) {
        YearOfPlay year(
            {.Seed = std::uint64_t(number), .Days = NumberFromOutside("DAYS", 7), .TapsADay = 40});
        EXPECT_NO_THROW(year.Play()) << "seed " << number;
        std::filesystem::remove_all(engine::DataFolder());
    }
}

}

#include "features/collections/AlbumGame.hpp"

#include <set>

using namespace Features::Collections;
using engine::Config;
using Rewards::MainRewardType;
using testing::IsEmpty;
using testing::SizeIs;

namespace {

class CardAlbum : public AlbumGame {
protected:
    auto Open(MainRewardType chest) { return Of<ChestCardsRoll>().Open(chest); }
    CollectableService& Rules() { return Of<CollectableService>(); }
    // Takes all that waits, as the table does between two hands.
    void ClaimAll() {
        while (const auto set = Rules().FindCompleteSet())
            Rules().ClaimSet(*set);
        if (Rules().HasCompleteBook())
            Rules().ClaimBook();
    }
    // Of all sets and the book together.
    std::int64_t CoinsOf(const char* sets, const char* book) {
        auto& balance = Get<Balance::IGlobalBalanceService>();
        std::int64_t coins = 0;
        const auto add = [&](const auto& rows) {
            for (const auto& row : rows)
                if (row.RewardType == MainRewardType::Money)
                    coins += std::stoll(row.AmountReward);
        };
        add(Balance::TableOf<CollectableCollectionRewardsContainer>(balance, sets).GetFirst());
        add(Balance::TableOf<CollectableBookRewardsContainer>(balance, book).GetFirst());
        return coins;
    }
};

using CardClass = std::pair<int, bool>; // stars, golden

}

TEST_F(CardAlbum, GetsCardsFromChestsWithTheChancesOfTheTable) {
    Start();
    const char* wanted = std::getenv("CHESTS"); // such as 100000
    const int chests = wanted ? std::atoi(wanted) : 10'000;
    const auto classes = Get<IChestDataService>().GetCardsChestData(MainRewardType::Royal_chest);
    const std::size_t size = classes.front().Probabilities.size();
    std::vector<std::map<CardClass, int>> counts(size);
    for (int chest = 0; chest < chests; ++chest) {
        std::set<std::pair<int, int>> different;
        const auto cards = Open(MainRewardType::Royal_chest);
        ASSERT_THAT(cards, SizeIs(size));
        for (std::size_t number = 0; number < size; ++number) {
            different.emplace(cards[number]->SetIndex, cards[number]->cardIndex);
            ++counts[number][{cards[number]->CountStars,
                              Card(cards[number]->SetIndex, cards[number]->cardIndex).IsGolden}];
        }
        ASSERT_THAT(different, SizeIs(size)) << "a card came twice in chest " << chest;
    }
    const double spares = chests * 0.003; // of classes so small that a chest can have given all their cards
    for (std::size_t number = 0; number < size; ++number)
        for (const CardsChestData& row : classes) {
            const double chance = row.Probabilities[number];
            const double deviation = std::sqrt(chests * chance * (1 - chance));
            EXPECT_NEAR((counts[number][{row.Stars, row.CardIsGolden}]), chests * chance,
                        4 * deviation + spares)
                << "card " << number << " with " << row.Stars << " stars";
        }
}

TEST_F(CardAlbum, GetsEachCardOfAClassOnceFromAChestThatGivesMore) {
    Config<CollectableBookConfiguration>::Change(
        [](CollectableBookConfiguration& book) { book.CollectableSets.resize(1); });
    Start();
    for (int chest = 0; chest < 1000; ++chest) {
        std::set<int> different;
        for (const auto& card : Open(MainRewardType::Champion_chest))
            different.insert(card->cardIndex);
        ASSERT_THAT(different, SizeIs(6));
    }
    Config<CollectableBookConfiguration>::Change(
        [](CollectableBookConfiguration& book) { book.CollectableSets[0].Cards.resize(3); });
    Restart();
    Album().CardsModels[0].resize(3);
    EXPECT_THAT(Open(MainRewardType::Champion_chest), SizeIs(3));
}

TEST_F(CardAlbum, CountsSparesInStarsAndNewCardsOnce) {
    Start();
    CollectableCardModel& card = Card(3, 4);
    EXPECT_TRUE(Rules().AddCard(card));
    EXPECT_TRUE(card.IsNew);
    EXPECT_EQ(Album().CountStars, 0);
    EXPECT_FALSE(Rules().AddCard(card));
    EXPECT_EQ(card.CountDuplicates, 1);
    EXPECT_EQ(Album().CountStars, card.CountStars);
}

TEST_F(CardAlbum, GivesNoCardsTwiceForAChestThatOpensAgain) {
    Start();
    EXPECT_THAT(Of<IChestCardsRoll>().Open(MainRewardType::Red_chest, "gift-1"), SizeIs(3));
    Loop->Run(1);
    Restart();
    EXPECT_THAT(Of<IChestCardsRoll>().Open(MainRewardType::Red_chest, "gift-1"), IsEmpty());
    EXPECT_THAT(Of<IChestCardsRoll>().Open(MainRewardType::Red_chest, "gift-2"), SizeIs(3));
}

TEST_F(CardAlbum, KeepsItsCardsWhenTheBookGrows) {
    const CollectableBookConfiguration whole = *Config<CollectableBookConfiguration>();
    Config<CollectableBookConfiguration>::Change([](CollectableBookConfiguration& book) {
        book.CollectableSets.resize(2);
        book.CollectableSets[1].Cards.resize(5);
    });
    Start();
    OwnAllCards();
    ClaimAll();
    Card(1, 2).CountDuplicates = 7;
    Await(Of<CollectableRuntimeDataService>().Save());

    Config<CollectableBookConfiguration>::Replace(whole);
    Restart();
    EXPECT_THAT(Of<CollectableRuntimeDataService>().Cards(), SizeIs(108));
    EXPECT_EQ(Card(1, 2).CountDuplicates, 7);
    EXPECT_FALSE(Card(1, 5).IsOpened);
    EXPECT_GT(Card(1, 8).CountStars, 0);
    EXPECT_FALSE(Rules().HasCompleteAnySet());
    EXPECT_FALSE(Rules().HasCompleteBook());
}

TEST_F(CardAlbum, HasTheStarsAndTheGoldOfTodaysTable) {
    Start();
    OwnAllCards();
    Card(0, 4).IsOpened = false; // three stars, golden
    Card(0, 0).CountDuplicates = 4;
    Album().CountStars = 10;
    Await(Of<CollectableRuntimeDataService>().Save());
    std::string cards = Server->TableText("Collectable.Set");
    cards = std::regex_replace(cards, std::regex("\n0,5,3,true"), "\n0,5,2,false");
    cards = std::regex_replace(cards, std::regex("\n0,1,1,false"), "\n0,1,3,false");
    Server->SetTable("Collectable.Set", cards);
    Server->SetTable("Collectable.Chests",
                     "ChestType,Stars,CardIsGolden,Probabilities,ProbabilitiesFestival\n"
                     "Red_chest,2,false,\"1,1,1\",\"1,1,1\"\n");
    Restart();
    EXPECT_EQ(std::tuple(Card(0, 4).CountStars, Card(0, 4).IsGolden), std::tuple(2, false));
    EXPECT_EQ(Album().CountStars, 18) << "the spare cards are worth more";
    for (int chest = 0; chest < 200 && !Card(0, 4).IsOpened; ++chest)
        Open(MainRewardType::Red_chest);
    EXPECT_TRUE(Rules().GetBookProgress().IsComplete());
}

TEST_F(CardAlbum, BeginsAnewUnderANewNameAndPaysAgain) {
    Start();
    const std::int64_t coins = CoinsOf(CollectableRewardTables::Sets, CollectableRewardTables::Book);
    const std::int64_t start = Server->Balance("money");
    OwnAllCards();
    Album().AlbumId.clear(); // as it was saved when there was but one
    Await(Of<CollectableRuntimeDataService>().Save());
    Restart();
    EXPECT_TRUE(Rules().GetBookProgress().IsComplete());
    int albums = 0;
    for (const char* id : {"Second", "Album", "Second"}) {
        AlbumId = id;
        for (int frames = 0; frames < 12; ++frames) {
            Restart();
            EXPECT_EQ(Rules().GetBookProgress().Opened, 0);
            const auto giveout = Get<Rewards::IGiveoutRewardsService>().PlayRewardsGiveout();
            for (int frame = 0; frame < frames; ++frame)
                Loop->RunFrame();
        }
        Await(Get<Rewards::IGiveoutRewardsService>().PlayRewardsGiveout());
        Loop->Run(1);
        EXPECT_EQ(Server->Balance("money") - start, ++albums * coins) << "what was complete is paid";
        OwnAllCards();
        Await(Of<CollectableRuntimeDataService>().Save());
    }
}

TEST_F(CardAlbum, PaysAllSetsThenTheBookAndStartsAnewWheneverTheGameIsKilled) {
    Start();
    const std::int64_t first = CoinsOf(CollectableRewardTables::Sets, CollectableRewardTables::Book);
    const std::int64_t later =
        CoinsOf(CollectableRewardTables::LaterSets, CollectableRewardTables::LaterBook);
    const std::int64_t start = Server->Balance("money");
    for (const auto& [isNewGame, coins] : {std::pair(false, first), {true, first + later}}) {
        EXPECT_EQ(Album().IsNewGame, isNewGame);
        OwnAllCards();
        Await(Of<CollectableRuntimeDataService>().Save());
        for (int frames = 0; frames < 40; ++frames) {
            ClaimAll();
            const auto giveout = Get<Rewards::IGiveoutRewardsService>().PlayRewardsGiveout();
            for (int frame = 0; frame < frames; ++frame)
                Loop->RunFrame();
            Restart();
        }
        Await(Get<Rewards::IGiveoutRewardsService>().PlayRewardsGiveout());
        Loop->Run(1);
        EXPECT_EQ(Server->Balance("money") - start, coins);
    }
    EXPECT_TRUE(Rules().GetBookProgress().IsComplete());
    EXPECT_FALSE(Rules().HasCompleteBook());
}

TEST_F(CardAlbum, SwapsSparesForAChestOnceADay) {
    Start();
    Server->SetTable("Collectable.ExchangeCards",
                     "CollectableID,RewardType,ExchangePrice\nAlbum,Blue_chest,25");
    Restart();
    Card(0, 0).CountDuplicates = 20; // one star each
    Card(1, 0).CountDuplicates = 10; // two
    Album().CountStars = 40;
    auto& exchange = Of<ExchangeCardsService>();
    auto& selection = Of<CardSelectorRuntimeDataService>();
    EXPECT_EQ(exchange.CountPossibleExchanges(), 1);

    selection.Initialize(25);
    EXPECT_EQ(Card(0, 0).SelectedDuplicates, 20);
    EXPECT_EQ(Card(1, 0).SelectedDuplicates, 3);
    selection.DeSelect(Card(1, 0));
    EXPECT_FALSE(exchange.Exchange(0)) << "24 stars are not enough";
    selection.Select(Card(1, 0));
    EXPECT_TRUE(exchange.Exchange(0));
    EXPECT_FALSE(exchange.Exchange(0)) << "a second tap";
    EXPECT_EQ(Card(0, 0).CountDuplicates, 0);
    EXPECT_EQ(Album().CountStars, 15);
    EXPECT_THAT(Get<Rewards::IGiveoutRewardsService>().GetRewards(), SizeIs(1));

    // What was given beyond the price counts for the next one.
    selection.Initialize(10);
    EXPECT_EQ(Card(1, 0).SelectedDuplicates, 5);
    EXPECT_EQ(selection.CurrentCountStarsSelect(), 11);

    Album().CountStars = 100;
    Await(Of<CollectableRuntimeDataService>().Save());
    Pass(std::chrono::hours(23));
    Restart();
    EXPECT_FALSE(Of<ExchangeCardsService>().CanExchange(0));
    Pass(std::chrono::hours(2));
    EXPECT_TRUE(Of<ExchangeCardsService>().CanExchange(0));
}

TEST_F(CardAlbum, GivesOneChestForEachPaymentWheneverTheGameIsKilled) {
    Start();
    Card(0, 0).CountDuplicates = Album().CountStars = 1000; // one star each
    Await(Of<CollectableRuntimeDataService>().Save());
    for (int frames = 0; frames < 12; ++frames) {
        const int offer = frames % 2;
        auto& exchange = Of<ExchangeCardsService>();
        Of<CardSelectorRuntimeDataService>().Initialize(
            exchange.GetAllChests()[std::size_t(offer)].ExchangePrice);
        EXPECT_TRUE(exchange.Exchange(offer));
        for (int frame = 0; frame < frames; ++frame)
            Loop->RunFrame();
        Restart();
        EXPECT_THAT(Get<Rewards::IGiveoutRewardsService>().GetRewards(), SizeIs(Album().CountExchanges))
            << "killed after " << frames << " frames";
        Pass(std::chrono::hours(25));
    }
}

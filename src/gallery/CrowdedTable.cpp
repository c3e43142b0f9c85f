#include "gallery/CrowdedTable.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/drawing/Text.hpp"
#include "features/blackjack/IBlackJackEventButtons.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Gallery {

using namespace engine;
using namespace Features::BlackJack;
using namespace std::chrono_literals;
using Features::GlobalEvents::ContentType;

CrowdedTable::CrowdedTable(Cardkeep::Game& game) : _game(game) {
    WaitForTap();
    MakeRich();
    AddButtons();
    AddPlates();
    DealHand();
}

void CrowdedTable::WaitForTap() {
    const Task<> quiet = Get<IBlackJackEventButtons>().WaitUntilQuiet({});
    _game.Running().Loop().RunUntil([&quiet] { return quiet.IsFinished(); });
}

void CrowdedTable::MakeRich() { Get<Rewards::Wallet>().Money.Update(999'999'999, 0); }

void CrowdedTable::AddButtons() {
    struct Example {
        ContentType Kind;
        const char* Button;
        TimeSpan Left;
        const char* Mark = "";
    };
    using enum ContentType;
    using enum ButtonLocation;
    const auto add = [this](ButtonLocation location, const std::vector<Example>& examples) {
        for (const auto& [kind, button, left, mark] : examples) {
            _buttons.push_back(Get<IBlackJackEventButtons>().AddEventButton(
                {.ContentType = kind,
                 .Location = location,
                 .EndDate = Foundation::CurrentTime::Now() + left,
                 .Template = TemplateHandle(button)}));
            _buttons.back()->SetMark(mark);
        }
    };
    add(RightDynamicPanel,
        {{KingdomBoom, "kingdom/KingdomBoomButton", 32h},
         {Tournament, "competitions/TournamentButton", 62h, "!"},
         {Achievements, "progression/achievements/AchievementsButton", 24h * 30 + 23h, "99"},
         {MagicNumber, "magicnumber/MagicNumberButton", 23h + 59min + 58s},
         {Plinko, "plinko/PlinkoButton", 30h, "!"},
         {HunterLeague, "competitions/HunterLeagueButton", 24h * 364 + 23h + 59min},
         {GoldenMadness, "table/BoosterButton", 59min + 58s},
         {BigDeal, "table/BoosterButton", 27min + 8s}});
    add(LeftDynamicPanel, {{OfferPickOne, "offers/OfferPickOneButton", 83h},
                           {OfferStarterPack, "offers/OfferStarterPackButton", 23h + 59min + 58s, "!"},
                           {OfferPack, "offers/OfferPackButton", 26h}});
    add(Fold, {{Battler, "table/FoldButton", 116h}});
}

void CrowdedTable::AddPlates() {
    const auto& panel = *Get<Ui::IPanelService>().GetOpenedPanel<IBlackJackGamePanel>();
    TemplateHandle("table/ShopButton").Instantiate(panel.ShopButtonRoot());
    SceneObject& album = TemplateHandle("table/OfferButton").Instantiate(panel.CollectableButtonRoot());
    album.Find("Body/Picture")->Get<Image>()->SetSprite(Sprites::Get("icons/album_card"));
    TemplateHandle("table/NextSteal").Instantiate(panel.NextStealRoot());
    SceneObject& bar = TemplateHandle("table/EventBar").Instantiate(panel.EventBarRoot());
    bar.Find("Bar/Points")->Get<Text>()->SetText("1240/2000");
    bar.Find("Bar/Fill")->Rect()->SetSizeDelta({244, -12});
    SceneObject& rewards = *bar.Find("Rewards");
    for (const auto& [icon, count] : {std::pair{"icons/energy", "250"}, {"chests/chest_3", "x1"}}) {
        if (!rewards.Children().empty())
            TemplateHandle("table/EventBarPlus").Instantiate(rewards);
        SceneObject& reward = TemplateHandle("table/EventBarReward").Instantiate(rewards);
        reward.Find("Icon")->Get<Image>()->SetSprite(Sprites::Get(icon));
        reward.Find("Count")->Get<Text>()->SetText(count);
    }
}

void CrowdedTable::DealHand() {
    auto& table = *Get<Boot::IGameModesService>().BlackJack();
    auto& cards = *table.Resolve<IBlackJackGameService>();
    cards.SpawnCardView({1, {10, 0}, CardValueType::King, CardType::Orange}, {});
    cards.SpawnCardView({2, {10, 0}, CardValueType::Ten, CardType::Blue}, {});
    table.Resolve<ScoreCounter>()->Set(20);
}

}

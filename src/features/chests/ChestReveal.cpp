#include "features/chests/ChestReveal.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/chests/ChestView.hpp"
#include "features/collections/panel/CollectionCardViewMonoComponent.hpp"
#include "rewards/boxes/ChestGiverCardMoveMonoComponent.hpp"
#include "rewards/boxes/ChestSpawnMoveMonoComponent.hpp"
#include "rewards/boxes/RewardSpawnMoveMonoComponent.hpp"
#include "rewards/items/IPlayWithoutFlyingEffects.hpp"

#include <algorithm>

namespace Features::Collections {

using namespace engine;
using namespace Rewards;
using Presentation::AudioClipName;

namespace {

// The best card lies where everybody looks: in the middle, of the lower row where there are two.
ChestCards GoldenInTheMiddle(ChestCards cards) {
    const auto golden = std::ranges::find(cards, true, &CollectableCardModel::IsGolden);
    if (golden == cards.end())
        return cards;
    const std::size_t row = cards.size() <= MostCardsInOneRow ? 0 : cards.size() / 2;
    std::swap(*golden, cards[row + (cards.size() - row) / 2]);
    return cards;
}

}

ChestReveal::ChestReveal(Ref<ChestGiverPanel> panel, std::shared_ptr<const ChestReward> chest,
                         ChestCards cards)
    : _panel(std::move(panel)),
      _token(_panel->DestroyToken()),
      _chest(std::move(chest)),
      _cards(GoldenInTheMiddle(std::move(cards))),
      _cardPlaces(IsFestival() ? CardsGrid(_cards.size()) : CardsFan(_cards.size())),
      _itemViewsFactory(_container->Create<GameRewardItemViewsFactory>()) {
    const auto& table = *_gameModesService->BlackJack()->Resolve<BlackJack::IBlackJackRuntimeService>();
    _itemViewsFactory->Construct(table.GameEventRewardsAnimationConfig()->ItemViewsConfig);
}

Task<> ChestReveal::Play(bool isLast) {
    _haste = _rewardsHaste->Allow();
    _rewardsHaste->Calm(); // whoever hurried the window before hasn't seen these cards yet
    co_await ShowChest();
    if (!_chest->rewards.empty())
        co_await DeliverCurrencies();
    if (!_cards.empty())
        co_await DeliverCards(isLast);
    co_await HideChest();
    _haste = nullptr;
    _rewardsHaste->Calm(); // the last tap was asked for
}

Task<> ChestReveal::ShowChest() {
    constexpr double untilLidOpens = 0.13, whileItShines = 0.12;
    _chestActor = _panel->Chest.Instantiate(*_panel->ChestRoot);
    _chestActor->Get<ChestView>()->Initialize(_chest->ChestType);
    co_await _chestActor->Get<ChestSpawnMoveMonoComponent>()->MoveSpawnedChest(
        _panel->QueueChestsScroll->MoveQueue(), _chestActor->Get<JumpedChestRewardAnimationMonoComponent>(),
        _token);
    co_await Pause(untilLidOpens, _token);
    PlaySound(AudioClipName::MainGamePlayChestOpen);
    co_await Pause(whileItShines, _token);
}

Task<> ChestReveal::DeliverCurrencies() {
    constexpr float size = 1.1f;
    Items items;
    Places places;
    for (const auto& view : _itemViewsFactory->SpawnItemViews(_chest->rewards, _panel->Holder())) {
        view->GetTransform().SetLocalScale(Vector3::All(size));
        view->Holder().SetActive(false);
        places.emplace_back([place = _panel->CurrencyPlaces[items.size() % _panel->CurrencyPlaces.size()]] {
            return place->Position();
        });
        items.emplace_back(view->GetTransform());
    }
    co_await _chestActor->Get<RewardSpawnMoveMonoComponent>()->MoveFromChest(items, places, _token);
    co_await Pause(0.8, _token);
    for (const auto& item : items)
        item->Holder().SetParent(_panel->Holder());
    co_await LetVanish(items, 0.16);
}

void ChestReveal::ShowFestivalSheet() {
    constexpr Vector2 card(300, 392), margin(64, 60);
    Vector2 farthest;
    for (const CardPlace& place : _cardPlaces) {
        farthest.x = std::max(farthest.x, place.Position.x + card.x / 2 * place.Scale);
        farthest.y = std::max(farthest.y, place.Position.y + card.y / 2 * place.Scale);
    }
    _panel->FestivalSheet->SetSize(farthest * 2 + margin);
    _panel->FestivalSheet->Holder().SetActive(true);
    ScaleTo(*_panel->FestivalSheet, 1, 0.3).SetFrom(Vector3::All(0.6f)).SetEase(Ease::OutBack);
}

Task<> ChestReveal::DeliverCards(bool isLast) {
    if (IsFestival())
        ShowFestivalSheet();
    _chestActor->Get<JumpedChestRewardAnimationMonoComponent>()->PlayUpdateChestAnimation();
    co_await Pause(0.25, _token);
    PlaySound(AudioClipName::MainGamePlayChestCardShow);
    const auto cards = CreateCards();
    Places places;
    for (std::size_t card = 0; card < cards.size(); ++card) {
        places.emplace_back([root = _panel->CardsRoot, place = Vector3(_cardPlaces[card].Position)] {
            return root->GetTransform().ToWorld().Point(place);
        });
        RotateLocalTo(*cards[card], {0, 0, _cardPlaces[card].Angle}, 0.5);
    }
    const Task<> flight =
        _chestActor->Get<ChestGiverCardMoveMonoComponent>()->MoveCardFromChest(cards, places, _token);
    for (std::size_t card = 0; card < cards.size(); ++card)
        if (_cards[card].IsGolden)
            cards[card]->Holder().SetAsLastSibling(); // over its neighbours
    co_await flight;
    for (std::size_t card = 0; card < cards.size(); ++card)
        if (_cards[card].IsNew)
            cards[card]->Holder().GetInChildren<CollectionCardViewMonoComponent>()->PopNew();
    constexpr double untilSeen = 0.5, untilNextChest = 0.6;
    _rewardsHaste->Calm(untilSeen); // also for who taps on and on
    co_await Pause(untilSeen, _token);
    if (isLast)
        co_await WaitForTap();
    else
        co_await Pause(untilNextChest, _token);
    _panel->FestivalSheet->Holder().SetActive(false);
    co_await LetVanish(cards, 0);
}

ChestReveal::Items ChestReveal::CreateCards() {
    constexpr float goldenSize = 1.2f;
    Items cards;
    for (const CollectableCardModel& model : _cards) {
        auto& view = _panel->Card.Instantiate<CollectionCardViewMonoComponent>(*_panel->CardsRoot);
        view.Initialize(model);
        SceneObject& card = *view.Holder().Parent();
        card.SetActive(false);
        card.GetTransform().SetLocalScale(Vector3::All(_cardPlaces[cards.size()].Scale *
                                                       (model.IsGolden && !IsFestival() ? goldenSize : 1)));
        cards.emplace_back(card.GetTransform());
    }
    return cards;
}

Task<> ChestReveal::WaitForTap() {
    _haste = nullptr;
    _panel->TapHint->SetActive(true);
    co_await _panel->PanelButton->WaitForClick(_token);
    _panel->TapHint->SetActive(false);
}

Task<> ChestReveal::LetVanish(Items items, double secondsBetween) {
    std::vector<Task<>> effects;
    for (const auto& item : items)
        if (auto* effect = item->Holder().GetInChildren<IPlayWithoutFlyingEffects>()) {
            effect->Init();
            effects.push_back(effect->PlayRewardEffects(_token));
            co_await Pause(secondsBetween, _token);
        }
    co_await WhenAll(std::move(effects));
    for (const auto& item : items)
        item->Holder().Destroy();
}

Task<> ChestReveal::HideChest() {
    const auto animation = Ref(_chestActor->Get<JumpedChestRewardAnimationMonoComponent>());
    animation->PlayCloseChestAnimation();
    co_await Until([animation] { return !animation || !animation->IsAnimationPlaying(); }, _token);
    _chestActor->Destroy();
}

void ChestReveal::PlaySound(AudioClipName clip) {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay, clip,
                              Presentation::SoundType::Sound);
}

}

#include "features/autobattle/board/AutoBattleEffects.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/autobattle/panels/AutoBattleFightPanel.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "rewards/views/IsAnyOf.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::AutoBattle {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

void AutoBattleEffects::PlaySound(AudioClipName clip) const {
    _soundsService->PlayAudio(SoundsGroupName::AutoBattle, clip, SoundType::Sound);
}

Ref<EffectPlayer> AutoBattleEffects::PlayEffect(EffectName effectName, Vector3 place) const {
    const auto effect = _effectsService->GetEffect(effectName);
    if (effect) {
        effect->GetTransform().SetPosition({place.x, place.y, place.z - 1});
        effect->Play();
    }
    return effect;
}

void AutoBattleEffects::Shake(float strength, double seconds) {
    _shake.Kill(Killing::Complete); // back to where it began
    _shake = ShakePosition(*Scene().Board, seconds, {strength, strength / 3, 0}, 18);
}

void AutoBattleEffects::PlayMoneyEffect(Vector3 place, std::int64_t coins, Vector3 textPlace) const {
    PlaySound(AudioClipName::AutoBattleCardCoinsCollect);
    PlayEffect(EffectName::MoneyWithPoofFast, place);
    _disappearingTextService->ShowMessage(Foundation::TextToLettersConverter::FormatWithSpace(coins),
                                          textPlace, 1.15f);
}

void AutoBattleEffects::PlayBigWin(EffectName effectName, std::int64_t coins) const {
    const Vector3 place = Scene().CardAttackTarget->Position();
    PlayEffect(effectName, place);
    _disappearingTextService->ShowMessageWithTitle(Foundation::TextToLettersConverter::FormatWithSpace(coins),
                                                   place, 1.3f);
}

void AutoBattleEffects::PlaySoundOf(const RewardBase& reward) const {
    if (dynamic_cast<const EnergyReward*>(&reward))
        _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackCardCollectEnergy,
                                  SoundType::Sound);
    else
        _soundsService->PlayAudio(SoundsGroupName::MainGameplay,
                                  dynamic_cast<const ChestReward*>(&reward)
                                      ? AudioClipName::MainGamePlayChestOpen
                                      : AudioClipName::MainGamePlayCollectCoins,
                                  SoundType::Sound);
}

void AutoBattleEffects::GiveReward(SharedReward reward, Vector3 place) {
    if (reward)
        _reward = ShowReward(std::move(reward), place);
}

Task<> AutoBattleEffects::WaitForReward() const { return Ended(_reward); }

Task<> AutoBattleEffects::ShowReward(SharedReward reward, Vector3 place) {
    constexpr float rise = 150;
    const CancellationToken token = Scene().Holder().DestroyToken();
    co_await Pause(0.2, token); // for the smoke
    const auto view = _rewardsViewFactory->Spawn(reward, Scene().CardsRoot->Holder(), "AutoBattle_Drop");
    const auto panel = _panelService->GetOpenedPanel<AutoBattleFightPanel>();
    if (!view || !panel)
        co_return;
    PlaySoundOf(*reward);
    Transform& shown = view->GetTransform();
    shown.SetPosition(place);
    ScaleTo(shown, shown.LocalScale(), 0.25).SetFrom({}).SetEase(Ease::OutBack);
    co_await MoveLocalYTo(shown, shown.LocalPosition().y + rise, 0.3).SetEase(Ease::OutCubic);
    co_await Pause(0.45, token);
    co_await PutInto(panel->Bag->BagTransform(), shown);
    panel->Bag->Pump();
}

Task<> AutoBattleEffects::PutInto(Ref<Transform> bag, Ref<Transform> shown, double delay) {
    ScaleTo(*shown, shown->LocalScale() * 0.3f, 0.35).SetEase(Ease::InCubic).SetDelay(delay);
    co_await MoveTo(*shown, bag->Position(), 0.35).SetEase(Ease::InCubic).SetDelay(delay);
    shown->Holder().Destroy();
}

Task<> AutoBattleEffects::FlyIntoBag(SharedReward reward, Ref<Transform> from) {
    if (dynamic_cast<const EnergyReward*>(reward.get()))
        _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayMoveCollectEnergy,
                                  SoundType::Sound);
    else
        PlaySoundOf(*reward);
    const SpriteHandle icon = co_await _iconService->Get(reward, Scene().Holder().DestroyToken());
    const auto panel = _panelService->GetOpenedPanel<AutoBattleFightPanel>();
    if (!panel || !from)
        co_return;
    Transform& bag = panel->Bag->BagTransform();
    if (!dynamic_cast<const ChestReward*>(reward.get()))
        co_return co_await _flyingEffectsService->PlayBoilingFlyingElements(from, bag, icon, reward->Value());
    from->Holder().SetParent(_canvas->UIRoot()); // its panel closes
    co_await PutInto(bag, from, 0.3);
}

}

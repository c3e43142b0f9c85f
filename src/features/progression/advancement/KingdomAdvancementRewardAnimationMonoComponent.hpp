#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/progression/advancement/KingdomAdvancementCardViewResolverMonoComponent.hpp"
#include "features/progression/advancement/KingdomAdvancementProgressMonoComponent.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/components/Haste.hpp"

namespace Features::Progression {

// A crown fills the bar, the card at its end flies into the middle and opens; afterwards it goes back as the
// next one to reach.
class KingdomAdvancementRewardAnimationMonoComponent final : public engine::Component {
public:
    // As it is just before the last crown counts, which comes from there.
    void InitializeAnimationView(const KingdomAdvancementCardData& reached,
                                 std::optional<engine::Vector3> crownFrom);
    engine::Task<> RewardCard(engine::CancellationToken cancellation);
    engine::Task<> CollectCard(engine::CancellationToken cancellation);

private:
    engine::Task<> FillBar(engine::CancellationToken cancellation);
    engine::Task<> MoveProgressCard(engine::CancellationToken cancellation);
    // Once the player has had the time to read the card.
    engine::Task<> ShowExit(engine::Task<> reading);
    engine::Task<> OpenCard(engine::CancellationToken cancellation);
    // None after the last card.
    engine::Task<> ReturnCard(SharedCard next, engine::CancellationToken cancellation);
    void PlaySound(Presentation::SoundsGroupName group, Presentation::AudioClipName clip) {
        _soundsService->PlayAudio(group, clip, Presentation::SoundType::Sound);
    }

    engine::Ref<KingdomAdvancementProgressMonoComponent> _progress;
    engine::Ref<engine::Transform> _crownStartTarget;
    engine::Ref<engine::Transform> _cardReward;
    engine::Ref<engine::ParticleSystem> _crownStarsParticle, _cardStarsParticle, _collectCardStarsParticle;
    engine::Ref<engine::CanvasGroup> _crownGlow;
    // The whole bar, which has an empty place while its card is open; what is told of that, and the button
    // that ends it.
    engine::Ref<engine::CanvasGroup> _bar, _info, _exit;

    std::int64_t _crowns = 0;
    engine::Vector2 _placeOnBar;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<IKingdomAdvancementDataService> _kingdomAdvancementDataService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Ui::Haste> _haste;

    BOOST_DESCRIBE_CLASS(KingdomAdvancementRewardAnimationMonoComponent, (), (), (),
                         (_progress, _crownStartTarget, _cardReward, _crownStarsParticle, _cardStarsParticle,
                          _collectCardStarsParticle, _crownGlow, _bar, _info, _exit))
};

}

#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "features/blackjack/IShieldTargets.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/hud/IShieldsView.hpp"

namespace Features::BlackJack {

// A row of shields, one slot for each that the player can hold.
class ShieldsViewMonoComponent final : public engine::Component,
                                       public Ui::IShieldsView,
                                       public IShieldTargets {
public:
    void OnEnabled() override;
    void OnDisabled() override { _crowns = {}; }

    // Lights what has come, one after the other. Lost shields stay lit until the next forced update.
    void UpdateShields() override;
    void ForceUpdateShields() override;

    // For shields that fly here: each gets a dark slot of its own, and the last slot when there is none left.
    void SetCurrentShieldTargets() override;
    engine::Vector3 GetCurrentShieldTargetPoint() override;
    engine::Vector3 GetDefaultShieldsTarget() const;
    std::vector<engine::Transform*> GetIconsForPump() const override;
    void PlayPumpParticles(engine::Vector3 place) override;

private:
    // Shows as many slots as the player has room for.
    void RefreshLayout();
    engine::Task<> LightUp(std::size_t count);
    // The shield in a slot.
    engine::SceneObject& Shield(std::size_t slot) const { return *_slots[slot]->Children().back(); }

    std::vector<engine::Ref<engine::SceneObject>> _slots; // each with its shield as its last child
    engine::Ref<engine::ParticleSystem> _pumpParticles;
    engine::Inject<Rewards::IShieldsService> _shieldsService;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Subscription _crowns; // which decide how many there may be
    std::size_t _capacity = 0;
    std::vector<engine::Vector3> _currentDisabledShields;

    BOOST_DESCRIBE_CLASS(ShieldsViewMonoComponent, (), (), (), (_slots, _pumpParticles))
};

}

#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/Button.hpp"
#include "features/raids/gates/GatesRobberyDataService.hpp"

namespace Features::Raids {

// A gate in the castle's wall. Its leaf goes up and shows coins or the dragon's eye.
class GateView final : public engine::Component {
public:
    void OnCreated() override;
    engine::Event<>& Tapped() { return _button->Clicked; }
    bool IsOpen() const { return _isOpen; }

    void OpenWithCoins(SizeCoinsRewardType size);
    void OpenWithDragon();
    // Peeps out of a gate that nobody has opened.
    void ShowDefeatedDragon();

private:
    void Open();
    void AwakeDragon(float eyeScale, float fromScale);

    bool _isOpen = false;
    engine::Ref<engine::Button> _button;
    engine::Ref<engine::RectTransform> _leaf;
    float _leafHeight = 0; // when it is up
    engine::Ref<engine::Image> _light, _coins;
    std::vector<engine::SpriteHandle> _coinsBySize;
    engine::Ref<engine::RectTransform> _eye;
    engine::Ref<engine::SceneObject> _fire; // behind the gate of an angry dragon
    engine::Ref<engine::ParticleSystem> _dust, _stones;
    BOOST_DESCRIBE_CLASS(GateView, (), (), (),
                         (_button, _leaf, _leafHeight, _light, _coins, _coinsBySize, _eye, _fire, _dust,
                          _stones))
};

}

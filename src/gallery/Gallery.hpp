#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"

namespace Gallery {

// A place where everything that screens are made of can be seen at work, side by side. Not part of the game.
class Gallery final : public engine::Component {
public:
    void OnCreated() override;
    void OnStarted() override;

private:
    engine::Task<> Collect();
    engine::Task<> Flip();
    void Tilt();
    void ShowList();
    void HideList();

    engine::TemplateHandle _row, _coin;
    engine::Ref<engine::RectTransform> _list, _bar, _greenBar, _coinTarget, _burst, _card;
    engine::Ref<engine::SceneObject> _back, _face, _listPanel;
    engine::Ref<engine::Text> _money;
    engine::Ref<engine::Button> _coinsButton, _flipButton, _tiltButton, _listButton;
    engine::Ref<engine::ParticleSystem> _sparkles;
    long long _balance = 1'240'000;
    bool _isFlipping = false;
    engine::Subscriptions _subscriptions;

    BOOST_DESCRIBE_CLASS(Gallery, (), (), (),
                         (_row, _coin, _list, _bar, _greenBar, _coinTarget, _burst, _card, _back, _face,
                          _listPanel, _money, _coinsButton, _flipButton, _tiltButton, _listButton, _sparkles))
};

class GalleryRow final : public engine::Component {
public:
    void Show(int number);

private:
    engine::Ref<engine::Text> _label;
    engine::Ref<engine::Image> _icon;
    BOOST_DESCRIBE_CLASS(GalleryRow, (), (), (), (_label, _icon))
};

void AddGalleryComponents();

}

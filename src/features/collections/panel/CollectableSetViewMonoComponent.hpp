#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/collections/CollectableService.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::Collections {

// A set among all others in the album.
class CollectableSetViewMonoComponent final : public engine::Component {
public:
    void OnCreated() override;
    void Initialize(const CollectableSetConfigData& set);
    void UpdateProgress(CardsProgress progress, bool isRewarded);
    void ShowCountNewCards(int count);
    engine::Event<>& Clicked() { return _openButton->Clicked; }

private:
    engine::Ref<engine::Button> _openButton;
    engine::Ref<engine::Image> _icon, _fillBar;
    engine::Ref<engine::Text> _name, _progress, _countNewCards;
    engine::Ref<engine::SceneObject> _checkMarkSetView, _progressSetView, _panelCountNewCards;
    Ui::FillBarHorizontal _fillBarHorizontal;

    BOOST_DESCRIBE_CLASS(CollectableSetViewMonoComponent, (), (), (),
                         (_openButton, _icon, _fillBar, _name, _progress, _countNewCards, _checkMarkSetView,
                          _progressSetView, _panelCountNewCards))
};

}

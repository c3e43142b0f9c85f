#include "features/competitions/panel/TournamentBoardScroll.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"

#include <algorithm>

namespace Features::Competitions {

using namespace engine;

namespace {

const std::string& NameOf(const TournamentRow& row) { return row.Member.PlayerName; }

}

void TournamentBoardScroll::OnEnabled() {
    _scrolled = _list->Moved.Subscribe([this](Vector2) {
        _glide.Kill(Killing::Complete); // before the rows are given to others
        PlacePlayer();
    });
    SimpleScrollBase::OnEnabled();
}

void TournamentBoardScroll::OnDisabled() {
    _scrolled = {};
    SimpleScrollBase::OnDisabled();
}

void TournamentBoardScroll::Show(std::vector<TournamentRow> rows) {
    SetRuntimeService(_context);
    Initialize(std::move(rows), 0);
    double delay = 0;
    for (const auto& row : Items())
        FadeTo(*row->Get<CanvasGroup>(), 1, 0.2).SetFrom(0).SetDelay(delay += 0.04).LinkTo(row->Holder());
    ShowPlayer();
}

void TournamentBoardScroll::Update(std::vector<TournamentRow> rows) {
    _glide.Kill(Killing::Complete);
    const std::vector<TournamentRow> before = Data;
    UpdateInitialized(std::move(rows));
    Glide(before);
    ShowPlayer();
}

// Who comes from far away enters at the edge.
void TournamentBoardScroll::Glide(const std::vector<TournamentRow>& before) {
    const std::vector<Vector2> places = Anchors();
    const float height = _list->GetRect().Size().y;
    _glide = Sequence();
    for (const View& view : Views()) {
        const Vector2 place = places[std::size_t(view.Cell)];
        const auto earlier =
            std::ranges::find(before, Data[std::size_t(view.Cell)].Member.PlayerName, NameOf);
        if (!view.IsFilled || earlier == before.end())
            continue;
        Vector2 start = places[std::size_t(earlier - before.begin())];
        start.y = std::clamp(start.y, place.y - height, place.y + height);
        if (Data[std::size_t(view.Cell)].Member.IsPlayer)
            view.Object->SetSiblingIndex(Views().size()); // he passes before the others
        if (start != place)
            _glide.Join(
                MoveAnchoredTo(*view.Object->Rect(), place, 0.3).SetFrom(start).SetEase(Ease::InOutSine));
    }
    _glide.LinkTo(Holder());
}

void TournamentBoardScroll::ShowPlayer() {
    for (const TournamentRow& row : Data)
        if (row.Member.IsPlayer)
            _tournamentBoardMemberView->Show(row);
    PlacePlayer();
}

void TournamentBoardScroll::PlacePlayer() {
    const auto player = std::ranges::find_if(Data, [](const auto& row) { return row.Member.IsPlayer; });
    const std::vector<Vector2> places = Anchors();
    const auto index = std::size_t(player - Data.begin());
    SceneObject& copy = _tournamentBoardMemberView->Holder();
    if (!IsScrollable() || index >= places.size())
        return copy.SetActive(false);
    const float top = places[index].y + _list->Content()->AnchoredPosition().y; // below the list's upper edge
    const float lowest = copy.Rect()->Size().y - _list->GetRect().Size().y;
    copy.SetActive(top > 0 || top < lowest);
    copy.Rect()->SetPosition((top > 0 ? _topAnchor : _bottomAnchor)->Position());
}

}
